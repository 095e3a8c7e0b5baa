import { formatJalaliDate } from '@/core/format/dates';
import { formatCode, MISSING, rialText } from '@/core/format/money';
import { Copyable, type Fact, FactRows, TextLink, useMoves } from '@/patterns';

import { chequeAmountOf, chequeBankLinesOf, type ChequeRow, partyOf } from '../rules';

interface ChequeFactsProps {
  cheque: ChequeRow;
  /** Called when the user opens the cheque's document. */
  onLeave: () => void;
}

export function ChequeFacts({ cheque, onLeave }: ChequeFactsProps) {
  const { push } = useMoves();
  const { documentId, documentNoStr } = cheque;
  const amount = chequeAmountOf(cheque);
  const { bank, account } = chequeBankLinesOf(cheque);

  const documentLink = !!documentId && !!documentNoStr && (
    <TextLink
      testID="link-cheque-document"
      label={formatCode(documentNoStr)}
      accessibilityLabel={`نمایش سند ${documentNoStr}`}
      onPress={() => {
        onLeave();
        push({ pathname: '/documents/[id]', params: { id: documentId } });
      }}
    />
  );

  return (
    <FactRows
      facts={[
        fact('وضعیت', cheque.chequeStateDesc),
        fact('مبلغ', amount === null ? cheque.chequeAmountStr : rialText(amount)),
        fact('تاریخ', formatJalaliDate(cheque.chequeDate)),
        fact('سری', formatCode(cheque.chequeSeries)),
        fact('صیادی', formatCode(cheque.chequeSayadi)),
        fact('طرف حساب', partyOf(cheque)),
        fact('بانک', bank),
        fact('حساب', account),
        fact('شرح', cheque.chequeDescription),
        documentLink
          ? { label: 'شماره سند', value: documentLink }
          : fact('شماره سند', formatCode(documentNoStr)),
      ]}
    />
  );
}

/** The user can copy the text, for example into a banking app. */
function fact(label: string, text: string | null | undefined): Fact | null {
  if (!text || text === MISSING) return null;
  return { label, value: <Copyable>{text}</Copyable> };
}
