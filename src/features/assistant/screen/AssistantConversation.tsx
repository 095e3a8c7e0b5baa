/*
 * Puts one conversation on screen: header, messages or welcome, and the desk for the next
 * question. useAssistantChat holds the messages, cards and cart; the proposals and the feedback
 * build on it. What the cards in the bubbles may do is gathered in a single actions object, so a
 * bubble needs no access to the hooks.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';
import { useMoves } from '@/patterns';

import { AssistantBubble } from '../bubble/AssistantBubble';
import type { CardActions } from '../bubble/cardActions';
import { QuestionDesk } from '../composer/QuestionDesk';
import type { AssistantBoot } from '../conversation/boot';
import { qtyInCart } from '../conversation/cart';
import { useAssistantChat } from '../conversation/useAssistantChat';
import { useProposals } from '../conversation/useProposals';
import { useFeedback } from '../feedback/useFeedback';
import type { ReceiptCodes } from '../photos/receiptCodes';
import type { ReceiptAttachment } from '../photos/service';
import { type AssistantCapabilities, ORDER_TOOL, RECEIPT_TOOL, starterPrompts } from '../rules';
import { AssistantWelcome } from './AssistantWelcome';
import { ChatHeader } from './ChatHeader';
import { MessageList } from './MessageList';
import { PinnedProposal } from './PinnedProposal';

export interface AssistantConversationProps {
  boot: AssistantBoot;
  capabilities: AssistantCapabilities;
  onNewConversation: () => void;
}

/**
 * The boot feeds useAssistantChat, while the capabilities decide which tools and attachments are
 * offered.
 */
export function AssistantConversation({
  boot,
  capabilities: { tools, attachments },
  onNewConversation,
}: AssistantConversationProps) {
  const { space } = useTheme();
  const { push } = useMoves();
  const chat = useAssistantChat(boot);
  const { messages, cards, cart, canSend, isStreaming, getSessionId, send, stop } = chat;
  // pinned and postpone serve only the proposal above the desk. The rest goes to the bubbles
  // through actions and is also read by the pinned proposal, so both work with the same decisions
  // and doubts, looked up by action_id.
  const { pinned, postpone, ...proposals } = useProposals(cards);
  // Takes the getter, not an id, so the session can be looked up at the time it is needed.
  const { feedback, rateAnswer } = useFeedback(getSessionId);
  // Codes found in uploaded receipts, by attachment id. They are kept here because the desk
  // delivers them and the cards in the bubbles use them.
  const [receiptCodes, setReceiptCodes] = useState<ReceiptCodes>({});

  // Stops only on unmount. While the user looks at another tab, the answer continues.
  useEffect(() => stop, [stop]);

  const openBasket = () => push({ pathname: '/basket', params: { from: 'assistant' } });
  // Undefined while nothing can be sent or if the order tool is missing. The cards and the desk
  // get the same value, so adding is possible in both places or in neither.
  const onAddToCart = canSend && tools.includes(ORDER_TOOL) ? cart.add : undefined;
  const actions: CardActions = {
    canCommand: canSend,
    onCommand: send,
    onPageProducts: chat.pageProducts,
    onLoadMoreProducts: chat.loadMoreProducts,
    onDashboardPeriod: chat.setDashboardPeriod,
    // Reads the lines of the current render, so the quantities on the cards follow the cart.
    cartQtyOf: productId => qtyInCart(cart.lines, productId),
    onAddToCart,
    onOpenCart: openBasket,
    ...proposals,
    canPrepareReceipt: tools.includes(RECEIPT_TOOL),
    receiptCodes,
    getSessionId,
  };

  function keepCodes({ attachment_id, barcodes }: ReceiptAttachment) {
    // The update builds on the latest state, so two uploads that finish close together both keep
    // their codes: { a } and then b gives { a, b }. An upload without barcodes adds no entry.
    if (barcodes.length > 0) setReceiptCodes(codes => ({ ...codes, [attachment_id]: barcodes }));
  }

  // The welcome gives way to the list with the first message. Retry is offered only on a message
  // whose status is 'error', and an answer without a rating gets null.
  return (
    // The bars reach the screen's edges: the margins cancel the screen's padding.
    <View style={[styles.fill, { marginHorizontal: -space[4], marginTop: -space[4] }]}>
      <ChatHeader
        cartCount={cart.lines.length}
        onCart={openBasket}
        onNewConversation={onNewConversation}
        canStartNew={!isStreaming}
      />
      {messages.length === 0 ? (
        <AssistantWelcome prompts={starterPrompts(tools)} onPick={send} />
      ) : (
        <MessageList
          messages={messages}
          activity={chat.activity}
          renderMessage={message => (
            <AssistantBubble
              message={message}
              cards={cards[message.id]}
              isLast={message === messages.at(-1)}
              actions={actions}
              feedback={feedback[message.id] ?? null}
              onFeedback={rateAnswer}
              onRetry={message.status === 'error' ? chat.retry : undefined}
            />
          )}
        />
      )}
      <QuestionDesk
        canSend={canSend}
        canSendPhotos={attachments}
        isStreaming={isStreaming}
        retrySeconds={chat.retrySeconds}
        getSessionId={getSessionId}
        onSend={send}
        onStop={stop}
        onUploaded={keepCodes}
        onAddToCart={onAddToCart}
      >
        {pinned && (
          <PinnedProposal
            key={pinned.action_id}
            proposal={pinned}
            result={proposals.confirmDecisions[pinned.action_id]}
            onDecided={proposals.onConfirmDecided}
            mayStand={proposals.confirmDoubts[pinned.action_id]}
            onDoubt={proposals.onConfirmDoubt}
            onPostpone={postpone}
          />
        )}
      </QuestionDesk>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
