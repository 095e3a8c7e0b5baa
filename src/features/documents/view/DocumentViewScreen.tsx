/*
 * Shows one accounting document. The header read decides what appears: its loading or error state,
 * a "not found" message when it succeeds with null, or the journal with the header card above it.
 * The journal's own state is left to its section, so a failed journal does not hide the header.
 */
import { isolateCode } from '@/core/format/digits';
import { EmptyState, Screen, ScreenHeader } from '@/design';
import { Answer, useMoves, usePullToRefresh, useRouteParams } from '@/patterns';

import { useDocument } from '../queries';
import { HeaderCard } from './HeaderCard';
import { JournalSection } from './JournalSection';

export function DocumentViewScreen() {
  const { id } = useRouteParams('id');
  const { header, journal } = useDocument(id);
  // One pull refreshes both reads. The result goes to the screen and to the journal list, because
  // either can be the one that scrolls: the screen while there is no document, the list
  // afterwards.
  const pull = usePullToRefresh(header, journal);
  const { goBack } = useMoves();
  // Only a final number gets into the title. A document with just a temporary number keeps the
  // general title.
  const number = header.data?.documentNoStr;

  return (
    <>
      <ScreenHeader
        testID="header-document"
        title={number ? `سند ${isolateCode(number)}` : 'سند حسابداری'}
        onBack={() => goBack('/orders')}
      />
      {/* Once the document is loaded, the journal's list scrolls instead. */}
      <Screen testID="screen-document" insetTop={false} scroll={!header.data} {...pull}>
        <Answer
          read={header}
          heights={[160, 240]}
          failureText="دریافت سند با خطا مواجه شد."
          canRetryForbidden
          errorTestID="document-error"
        >
          {document =>
            document ? (
              <JournalSection journal={journal} above={<HeaderCard document={document} />} {...pull} />
            ) : (
              <EmptyState testID="document-not-found" title="سند پیدا نشد" />
            )
          }
        </Answer>
      </Screen>
    </>
  );
}
