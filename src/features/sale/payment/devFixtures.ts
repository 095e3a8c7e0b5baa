/*
 * Registers sample answers for the payment requests, so that they work on sample orders. Each
 * entry joins a method and path to a handler. The handlers here look up the order or rename
 * fields, and leave the changes to the functions from the sample folder.
 */
import { registerDevFixture } from '@/core/server/devFixtures';
import { bankAccounts } from '@/features/sampleBusiness/bankAccounts';
import { customerGrades } from '@/features/sampleBusiness/businesses';
import { orderOf } from '@/features/sampleBusiness/living/orderBook';

import { paymentHeaderOf } from './sample/header';
import {
  attach,
  defer,
  giveBack,
  takeCash,
  takeCheque,
  takePos,
  takeVoucher,
  TERMINALS,
} from './sample/payments';
import { applyTerm, dropPlan, termsFor } from './sample/plans';

/** The fixtures for cash boxes are in the receipts feature, those for a customer's credit in the credit feature. */
export function registerPaymentDevFixtures(): void {
  registerDevFixture('root', 'POST', 'orderPayment/list', ({ orderHeaderId, shopGradeId }) => {
    // Stays undefined if no sample grade has this id; the terms are listed all the same.
    const shopGradeName = customerGrades.find(grade => grade.shopGradeId === shopGradeId)?.name;
    return termsFor(orderOf(orderHeaderId)).map(({ paymentTermId, description }) => ({
      paymentTermId,
      description,
      shopGradeName,
    }));
  });
  registerDevFixture(
    'root',
    'POST',
    'orderPayment/faceToFace/createHeader',
    ({ orderHeaderId, paymentTermId }) => {
      // The term must be applied before the header is made, so that the answer already shows the
      // new plan. Without a term the order keeps its plan, as when readHeader passes null.
      const order = orderOf(orderHeaderId);
      if (paymentTermId) applyTerm(order, paymentTermId);
      return paymentHeaderOf(order);
    },
  );
  // The id is the last part of the path: from withDetails/42, dropPlan gets 42.
  registerDevFixture('root', 'DELETE', 'orderPayment/delete/faceToFace/withDetails/*', (_, path) =>
    dropPlan(path.slice(path.lastIndexOf('/') + 1)),
  );
  registerDevFixture('root', 'POST', 'orderPayment/faceToFace/nesieh', defer);
  registerDevFixture('root', 'POST', 'orderPayment/faceToFace/upload', attach);

  registerDevFixture('fin', 'POST', 'pos/list', () => ({ list: TERMINALS }));
  // Repeats the account's detailId as ownerBankDetailId, the name under which a VoucherBody sends
  // it.
  registerDevFixture('fin', 'POST', 'ownerbank/payable/list', () =>
    bankAccounts.map(account => ({ ...account, ownerBankDetailId: account.detailId })),
  );
  registerDevFixture('fin', 'PUT', 'receipt', takeCash);
  registerDevFixture('fin', 'POST', 'posPayment', takePos);
  registerDevFixture('fin', 'POST', 'voucher', takeVoucher);
  registerDevFixture('fin', 'POST', 'cheque', takeCheque);
  // The three kinds of payment are removed in the same way; only the name of the id field differs.
  registerDevFixture('fin', 'POST', 'posPayment/del', ({ posPaymentId }) => giveBack(posPaymentId));
  registerDevFixture('fin', 'POST', 'voucher/del', ({ voucherId }) => giveBack(voucherId));
  registerDevFixture('fin', 'POST', 'cheque/del', ({ chequeId }) => giveBack(chequeId));
}
