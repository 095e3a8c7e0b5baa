/*
 * Defines the businesses of the sample data: two sellers, 64 customers and a list of suppliers.
 * Customers and suppliers are generated when the module loads, each from its running number, which
 * feeds the ids, the person, the place and the amounts. Other modules refer to the resulting
 * objects directly and compare them by identity, so they should be shared and not copied.
 */
import { chance, pickBy, wholeBy } from './chance';
import { sampleId } from './ids';
import { personOf, type SamplePerson } from './people';
import { provinces } from './places';

/**
 * A business has two ids, one for each side of a trade, and they are not interchangeable.
 */
export interface SampleBusiness {
  /** The id of the business for its own users. */
  shopId: string;
  /** The id of the business for its buyers, used in their baskets and catalogue. */
  ownerNetworkId: string;
  businessName: string;
  market: string;
  description: string;
  logoPath: string;
}

/** The business that every seller screen shows. */
export const seller: SampleBusiness = {
  shopId: sampleId('business', 1),
  ownerNetworkId: sampleId('business', 101),
  businessName: 'یدک‌گستر البرز',
  market: 'بازار لوازم یدکی چراغ‌برق',
  description: 'پخش عمدهٔ قطعات خودرو',
  logoPath: 'logos/yadak-gostar.svg',
};

/** The other seller from whom the sample shops buy. */
export const secondSeller: SampleBusiness = {
  shopId: sampleId('business', 2),
  ownerNetworkId: sampleId('business', 102),
  businessName: 'روان‌کار پارس',
  market: 'بازار روغن ری',
  description: 'روغن، باتری و تایر',
  logoPath: 'logos/ravan-kar.svg',
};

export interface CustomerGrade {
  shopGradeId: string;
  name: string;
}

/**
 * The order matters: the position decides the id, and the last grade is the default in buyers.ts
 * for a buyer whose grade is missing or unknown.
 */
export const customerGrades: CustomerGrade[] = ['عمده‌فروش', 'فروشگاه', 'تعمیرگاه', 'مصرف‌کننده'].map(
  (name, index) => ({ shopGradeId: sampleId('grade', index + 1), name }),
);

export interface SampleCustomer {
  /** The id of the customer's business. */
  shopId: string;
  /** The customer's id in the seller's network; orders and invoices call it `ownerNetworkId`. */
  shopNetworkId: string;
  /** The id of the customer's account in the books. */
  detailId: string;
  /**
   * Customers start at 1,001 and suppliers at 2,001. A walk-in customer has 0, which the invoice
   * header turns into null.
   */
  detailCode: number;
  businessName: string;
  person: SamplePerson;
  /** 1 is a person, 2 a company. */
  legalType: 1 | 2;
  nationalId: string;
  economicCode: string;
  registeredNumber: string;
  telephone: string;
  postalCode: string;
  provinceId: string;
  province: string;
  cityId: string;
  city: string;
  address: string;
  grade: CustomerGrade;
  isActive: boolean;
  /** Rial that the customer owes; negative if the seller owes the customer. */
  debt: number;
  /**
   * In rial, like the debt; a newly registered buyer starts with 0.
   */
  creditLimit: number;
  logoPath: string;
}

/**
 * Names are picked by the remainder of the customer's number, so changing the length of one of
 * these lists renames many customers.
 */
const SHOP_KINDS = ['یدکی', 'لوازم یدکی', 'فروشگاه', 'تعمیرگاه', 'اتوسرویس', 'پخش قطعات'];
const COMPANY_KINDS = ['شرکت بازرگانی', 'تعاونی تاکسیرانی', 'شرکت حمل‌ونقل', 'پخش سراسری'];
const COMPANY_NAMES = [
  'آریا',
  'پیشتاز',
  'سپیدار',
  'مهرگان',
  'نگین',
  'آذرخش',
  'پارسیان',
  'کوهستان',
  'ساحل',
  'دماوند',
];
const STREETS = ['خیابان امام', 'بلوار آزادی', 'خیابان سعدی', 'بلوار معلم', 'جادهٔ قدیم', 'خیابان ملت'];

/**
 * Derives a whole customer from one number. Each draw multiplies the number by a different factor,
 * so that fields such as place, grade and debt do not all follow the same draw.
 */
function customerOf(number: number): SampleCustomer {
  // Customers use person numbers from 1,001 and suppliers from 2,001, which keeps the two groups
  // apart.
  const person = personOf(1_000 + number);
  const province = pickBy(number * 5, provinces);
  const city = pickBy(number * 9, province.cities);
  // This one draw decides both the style of the name and the legal type, so the two always agree.
  const isCompany = chance(number * 23) < 0.3;
  // A company's name combines two lists: number 14 takes COMPANY_KINDS[2] and COMPANY_NAMES[4]. A
  // person's shop carries the owner's last name instead.
  const businessName = isCompany
    ? `${COMPANY_KINDS[number % COMPANY_KINDS.length]} ${COMPANY_NAMES[number % COMPANY_NAMES.length]}`
    : `${SHOP_KINDS[number % SHOP_KINDS.length]} ${person.lastName}`;
  // A draw that sets the kind of balance, not its amount. Below 0.2 there is no debt; above 0.85
  // the sign turns negative, so the seller owes the customer; in between the customer owes. An
  // amount of 50 thus becomes 50,000,000 or -50,000,000 rial.
  const balance = chance(number * 29);

  // Two id series share the kind 'customer', the second shifted by 1,000, and the suppliers'
  // accounts begin at 1,001. Up to 1,000 customers fit before the ids would collide.
  return {
    shopId: sampleId('customer', number),
    shopNetworkId: sampleId('customer', 1_000 + number),
    detailId: sampleId('account', number),
    detailCode: 1_000 + number,
    businessName,
    person,
    legalType: isCompany ? 2 : 1,
    nationalId: `10${String(wholeBy(number * 43, 100_000_000, 999_999_999))}`,
    economicCode: `4111${String(wholeBy(number * 47, 10_000_000_000, 99_999_999_999))}`,
    registeredNumber: String(wholeBy(number * 53, 1_000_000_000, 9_999_999_999)),
    telephone: `021${String(wholeBy(number * 59, 33_000_000, 88_999_999))}`,
    postalCode: String(wholeBy(number * 61, 1_000_000_000, 9_999_999_999)),
    provinceId: province.provinceId,
    province: province.provinceName,
    cityId: city.cityId,
    city: city.cityName,
    address: `${city.cityName}، ${pickBy(number * 11, STREETS)}، پلاک ${wholeBy(number * 67, 2, 480)}`,
    grade: pickBy(number * 13, customerGrades),
    isActive: chance(number * 71) > 0.08,
    debt: balance < 0.2 ? 0 : wholeBy(number * 73, 8, 900) * 1_000_000 * (balance > 0.85 ? -1 : 1),
    creditLimit: wholeBy(number * 79, 2, 30) * 100_000_000,
    logoPath: `logos/customer-${number}.svg`,
  };
}

/**
 * Numbers run from 1 to 64, so customers[2] is number 3. openSampleSales picks two customers by
 * index and needs at least four.
 */
export const customers: SampleCustomer[] = Array.from({ length: 64 }, (_, index) => customerOf(index + 1));

export interface SampleSupplier {
  ownerSourceId: string;
  ownerId: string;
  detailId: string;
  detailCode: number;
  businessName: string;
  person: SamplePerson;
  nationalId: string;
  city: string;
  province: string;
  isActive: boolean;
  /** Customers may ask for goods from this supplier. */
  isBuyerSelectable: boolean;
  /**
   * In steps of a half, because a whole number is divided by 2: a draw of 5 gives 2.5.
   */
  purchaseCommissionPercent: number;
  /** Rial that the business owes the supplier. */
  debt: number;
}

/**
 * The position gives the supplier's number and with it the ids and flags, so new names belong at
 * the end.
 */
const SUPPLIER_NAMES = [
  'قطعه‌سازان سپاهان',
  'صنایع ترمز پایا',
  'نوران الکتریک',
  'زاگرس تایر',
  'شیمی توکا',
  'رادیاتور کاوش',
  'فنر و لول آرمان',
  'واردات پیشرو قطعه',
  'شیشهٔ ایمنی رادین',
  'بلبرینگ شرق',
  'موتور سپهر',
  'بسته‌بندی البرز',
  'لوازم تزیینی نگار',
  'پخش قطعات ساحل',
];

export const suppliers: SampleSupplier[] = SUPPLIER_NAMES.map((businessName, index) => {
  const number = index + 1;
  const province = pickBy(number * 83, provinces);
  // The flags follow from the number, so each case is sure to occur. With 14 names, suppliers 7
  // and 14 are inactive, 3, 6, 9 and 12 can be chosen by buyers, and 4, 8 and 12 are owed nothing.
  // The city is the first one of the province.
  return {
    ownerSourceId: sampleId('supplier', number),
    ownerId: sampleId('supplier', 1_000 + number),
    detailId: sampleId('account', 1_000 + number),
    detailCode: 2_000 + number,
    businessName,
    person: personOf(2_000 + number),
    nationalId: `14${String(wholeBy(number * 89, 100_000_000, 999_999_999))}`,
    city: province.cities[0].cityName,
    province: province.provinceName,
    isActive: number % 7 !== 0,
    isBuyerSelectable: number % 3 === 0,
    purchaseCommissionPercent: wholeBy(number, 0, 8) / 2,
    debt: number % 4 === 0 ? 0 : wholeBy(number * 97, 40, 2_400) * 1_000_000,
  };
});
