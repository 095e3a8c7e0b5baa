/*
 * Turns presses, typing and checks into the events that the app would get from a phone. Each step
 * first looks for its view among those in reach, again and again until it appears or the time is
 * up. Short pauses after the events give the app time to react.
 */
import { setTimeout as pause } from 'node:timers/promises';

import type { View } from './device/Display';
import type { Phone } from './device/Phone';
import { shownTexts, viewsInReach } from './device/shownTexts';

const MOMENT_MS = 20;
const LONGEST_WAIT_MS = 15_000;

type TestId = string | RegExp;

/** Uses the phone like a person: each step waits until it is possible, and reaches only the views on top. */
export class Hand {
  constructor(private readonly phone: Phone) {}

  async press(testId: TestId): Promise<void> {
    const { display, keyboard } = this.phone;
    const view = await this.find(testId);
    const touch = { identifier: 0, target: view.tag, pageX: 0, pageY: 0, timestamp: Date.now() };
    display.tell(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    await pause(MOMENT_MS);
    // `touches` lists the fingers still down, so it is empty once the finger lifts;
    // `changedTouches` still names it.
    display.tell(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
    if (view.name === 'AndroidTextInput') keyboard.enter(view);
    await pause(MOMENT_MS);
  }

  async type(testId: TestId, text: string): Promise<void> {
    await this.press(testId);
    for (const key of text) {
      // The view is looked up for each key, as rendering replaces view objects with changed
      // copies.
      this.phone.keyboard.press(key, await this.find(testId));
      await pause(MOMENT_MS);
    }
  }

  /** Presses the system's back button. */
  async goBack(): Promise<void> {
    this.phone.goBack();
    await pause(MOMENT_MS);
  }

  /** Waits until the view contains the text. */
  async reads(testId: TestId, text: string): Promise<void> {
    await this.find(testId, view => shownTexts(view).join('\n').includes(text), ` with «${text}»`);
  }

  private async find(
    testId: TestId,
    isMeant = (view: View) => !Object(view.props.accessibilityState).disabled,
    how = '',
  ): Promise<View> {
    const deadline = Date.now() + LONGEST_WAIT_MS;
    const isNamed = ({ props }: View) =>
      typeof testId === 'string' ? props.testID === testId : testId.test(String(props.testID));
    for (;;) {
      const inReach = viewsInReach(this.phone.display.views);
      const found = inReach.find(view => isNamed(view) && isMeant(view));
      if (found) return found;
      // Checked after looking, so even a late start gets one look.
      if (Date.now() > deadline) {
        const names = inReach.flatMap(({ props }) => props.testID ?? []).join(' ');
        throw new Error(`No ${testId}${how} can be reached, only ${names}`);
      }
      await pause(MOMENT_MS);
    }
  }
}
