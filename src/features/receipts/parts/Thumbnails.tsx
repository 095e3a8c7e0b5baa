/*
 * Shows picture paths as a wrapping row of server thumbnails, or nothing for an empty list.
 */
import { Row, ServerThumbnail } from '@/patterns';

export function Thumbnails({ paths }: { paths: readonly string[] }) {
  if (paths.length === 0) return null;
  return (
    <Row canWrap>
      {paths.map((path, place) => (
        <ServerThumbnail key={place} path={path} radius="md" />
      ))}
    </Row>
  );
}
