/*
 * Shows the item's short description, long description and article as plain text, each in its own
 * card.
 */
import { AppText, Skeleton } from '@/design';

import { Card } from './Card';
import { htmlToText, type ItemDescriptions } from './rules';

interface DescriptionsProps {
  descriptions: ItemDescriptions;
  isLoading: boolean;
}

export function Descriptions({ descriptions: { short, long, article }, isLoading }: DescriptionsProps) {
  if (isLoading) return <Skeleton height={60} />;
  // The filter runs after the conversion, so HTML that holds only tags gets no card. If no text is
  // left, nothing is drawn.
  return [
    { title: 'توضیح کوتاه', text: htmlToText(short) },
    { title: 'توضیحات', text: htmlToText(long) },
    { title: 'مقاله', text: htmlToText(article) },
  ]
    .filter(({ text }) => text)
    .map(({ title, text }) => (
      <Card key={title} title={title} icon="text-box-outline">
        <AppText variant="label">{text}</AppText>
      </Card>
    ));
}
