import { useLocalSearchParams } from 'expo-router';

const PLAIN_ID = /^[\w-]+$/;
/** No record has this id. */
const NOBODYS_ID = '00000000-0000-0000-0000-000000000000';

/**
 * The parameters of a route. Any link can open the app, so they can't be trusted: each one is returned as a text, empty
 * if it's missing, and an `id` never has characters that could change the path of a request.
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
