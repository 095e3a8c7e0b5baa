import { banks } from './banks';
import { seller } from './businesses';
import { sampleId } from './ids';

/** The business's own accounts, for deposited cheques and incoming transfers. */
export const bankAccounts = [
  { branchName: 'چراغ‌برق', branchNo: '214', accountNo: '0104512367001', cardNo: '6000001122334455' },
  { branchName: 'مرکزی کرج', branchNo: '587', accountNo: '0207788120004', cardNo: '6000009988776655' },
].map((account, index) => ({
  ...account,
  detailId: sampleId('account', 9_101 + index),
  bankName: banks[index].bankName,
  bankAccountOwnerName: seller.businessName,
  sheba: `IR00000000000${account.accountNo}`,
  isActive: true,
}));
