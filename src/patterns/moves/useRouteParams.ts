import { useLocalSearchParams } from 'expo-router';

const PLAIN_ID = /^[\w-]+$/;
/** The server knows no record by it. */
const NOBODYS_ID = '00000000-0000-0000-0000-000000000000';

/**
 * A route's parameters. Any link can open the app, so they are what a stranger typed: each comes as one text, empty when
 * absent, and an `id` is never anything that could change the path of a request.
 */
export function useRouteParams<Name extends string>(...names: Name[]): Record<Name, string> {
  const params: Record<string, unknown> = useLocalSearchParams();
  return Object.fromEntries(names.map(name => [name, paramText(name, params[name])])) as Record<Name, string>;
}

function paramText(name: string, value: unknown): string {
  const [first] = [value].flat();
  const text = typeof first === 'string' ? first : '';
  return name === 'id' && text !== '' && !PLAIN_ID.test(text) ? NOBODYS_ID : text;
}
