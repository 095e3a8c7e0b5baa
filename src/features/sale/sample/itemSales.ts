/*
 * Extends an item's general sales history with what one customer and that customer's city bought.
 * Both extra figures come from the same scan of the order book, which differs just in the test for
 * the buyer.
 */
import { itemSales } from '@/features/products/sample/sales';
import type { SampleCustomer } from '@/features/sampleBusiness/businesses';
import type { SampleGood } from '@/features/sampleBusiness/goods';
import { allOrders, isBilled } from '@/features/sampleBusiness/living/orderBook';

/** The sales history of the item's product page, with the sales to one customer and to the customer's city. */
export function customerItemSales(good: SampleGood, customer: SampleCustomer) {
  // Compares objects, so the customer must be the very one that the orders refer to, not a copy.
  const toCustomer = billed(good, buyer => buyer === customer);
  const toCity = billed(good, buyer => buyer.city === customer.city);
  return {
    ...itemSales(good),
    customerCity: customer.city,
    customerAssignmentQty: toCustomer.qty,
    customerAvgDiscountPercentStr: toCustomer.discountPercent,
    cityAssignmentQty: toCity.qty,
    cityAvgDiscountPercentStr: toCity.discountPercent,
  };
}

/**
 * Adds up the item's lines in billed orders whose buyer passes the test; orders without a customer
 * are left out.
 */
function billed(good: SampleGood, isMeant: (buyer: SampleCustomer) => boolean) {
  const lines = allOrders()
    .filter(order => order.customer && isMeant(order.customer) && isBilled(order))
    .flatMap(order => order.lines.filter(line => line.good === good));
  // The percentage is weighted by value, not averaged per line: 2 at 100 and 1 at 300 make 500,
  // and discounts of 50 in total give "10.0". Without any value the result is null, which avoids a
  // division by zero.
  const value = lines.reduce((sum, { assignmentQty, price }) => sum + assignmentQty * price, 0);
  const discount = lines.reduce((sum, line) => sum + line.discount, 0);
  return {
    qty: lines.reduce((sum, { assignmentQty }) => sum + assignmentQty, 0),
    discountPercent: value > 0 ? ((discount / value) * 100).toFixed(1) : null,
  };
}
