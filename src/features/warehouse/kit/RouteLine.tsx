import { MISSING } from '@/core/format/money';
import { IconLine, Row } from '@/patterns';

interface RouteLineProps {
  from: string | null | undefined;
  to: string | null | undefined;
}

/** The warehouse that sends the goods, and the one that receives them, if known. */
export function RouteLine({ from, to }: RouteLineProps) {
  return (
    <Row>
      <IconLine icon="warehouse" text={from || MISSING} numberOfLines={1} />
      <IconLine icon="arrow-left" text={to} numberOfLines={1} />
    </Row>
  );
}
