/*
 * Builds the provinces and their cities once, at module load, with ids that follow from their
 * order in the table.
 */
import { sampleId } from './ids';

export interface SampleCity {
  cityId: string;
  cityName: string;
}

export interface SampleProvince {
  provinceId: string;
  provinceName: string;
  cities: SampleCity[];
}

const CITIES_BY_PROVINCE: Record<string, string[]> = {
  تهران: ['تهران', 'شهریار', 'ورامین', 'پردیس'],
  البرز: ['کرج', 'نظرآباد', 'هشتگرد'],
  اصفهان: ['اصفهان', 'کاشان', 'نجف‌آباد', 'شاهین‌شهر'],
  فارس: ['شیراز', 'مرودشت', 'کازرون'],
  'خراسان رضوی': ['مشهد', 'نیشابور', 'سبزوار'],
  'آذربایجان شرقی': ['تبریز', 'مراغه', 'مرند'],
  گیلان: ['رشت', 'لاهیجان', 'انزلی'],
  مازندران: ['ساری', 'بابل', 'آمل'],
  خوزستان: ['اهواز', 'دزفول', 'آبادان'],
  کرمان: ['کرمان', 'رفسنجان', 'سیرجان'],
  یزد: ['یزد', 'میبد'],
  قزوین: ['قزوین', 'تاکستان'],
};

/**
 * Runs on across provinces, so that city ids are unique in the whole country: the first province
 * takes 1 to 4, the second starts at 5. A city inserted in the middle shifts the ids of those
 * after it.
 */
let cityNumber = 0;

export const provinces: SampleProvince[] = Object.entries(CITIES_BY_PROVINCE).map(
  ([provinceName, cityNames], index) => ({
    provinceId: sampleId('province', index + 1),
    provinceName,
    cities: cityNames.map(cityName => ({ cityId: sampleId('city', ++cityNumber), cityName })),
  }),
);
