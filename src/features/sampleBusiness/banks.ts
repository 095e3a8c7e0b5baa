import { sampleId } from './ids';

export interface SampleBank {
  bankNameId: string;
  bankName: string;
}

/** Made-up banks: cheques and accounts of the sample data name one of these. */
export const banks: SampleBank[] = ['بانک البرز', 'بانک سپهر', 'بانک نگین', 'بانک همراه', 'بانک کوهستان'].map(
  (bankName, index) => ({ bankNameId: sampleId('other', 100 + index), bankName }),
);
