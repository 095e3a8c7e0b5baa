import { sampleId } from '@/features/sampleBusiness/ids';

import { phoneFlow } from './phoneFlow';

phoneFlow('a user signs in, and the assistant streams its answer', { path: '/' }, async ({ hand }) => {
  await hand.type('input-mobile', '09121110001');
  await hand.type('input-password', '123456');
  await hand.press('btn-login');
  await hand.press('tab-assistant');
  await hand.type('input-assistant-question', 'راهنما');
  await hand.press('btn-assistant-send');
  await hand.reads('assistant-message-assistant-2', 'انبار را انتخاب کنید');
});

phoneFlow(
  'a refused allocation is told above its sheet',
  { path: `/create-invoice/${sampleId('order', 9_001)}`, as: 'seller' },
  async ({ hand, platform }) => {
    await platform.refuse('POST /api/sal/assignment', 422, 'انبار بسته است.');
    await hand.press(/^btn-line-allocate-/);
    await hand.press(/^stepper-.*-minus$/);
    await hand.reads('toast-host', 'انبار بسته است.');
  },
);
