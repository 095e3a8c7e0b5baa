import { MISSING } from '@/core/format/money';
import { IconLine, Row } from '@/patterns';

interface RouteLineProps {
  from: string | null | undefined;
  to: string | null | undefined;
}

/** From which warehouse the goods go, and to which one where that is known. */
export function RouteLine({ from, to }: RouteLineProps) {
  return (
    <Row>
      <IconLine icon="warehouse" text={from || MISSING} numberOfLines={1} />
      <IconLine icon="arrow-left" text={to} numberOfLines={1} />
    </Row>
  );
}
