import { sampleId } from './ids';

export interface SampleBank {
  bankNameId: string;
  bankName: string;
}

/** Made-up banks for the cheques and accounts of the sample data. */
export const banks: SampleBank[] = ['بانک البرز', 'بانک سپهر', 'بانک نگین', 'بانک همراه', 'بانک کوهستان'].map(
  (bankName, index) => ({ bankNameId: sampleId('other', 100 + index), bankName }),
);
