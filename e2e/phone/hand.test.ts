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
