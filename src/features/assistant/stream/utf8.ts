const REPLACEMENT = '\uFFFD';
/** By the length of a sequence: a smaller character would have had a shorter one. */
const LEAST_CODE_POINT = [0, 0, 0x80, 0x800, 0x10000];

interface Utf8Decoder {
  /** The text of the characters that are complete by now. */
  write: (bytes: Uint8Array) => string;
  end: () => string;
}

/** A chunk may end in the middle of a letter: what it has of it waits for the next. Malformed bytes become U+FFFD. */
export function createUtf8Decoder(): Utf8Decoder {
  let codePoint = 0;
  let length = 0;
  let awaited = 0;

  function end(): string {
    const isCutShort = awaited > 0;
    awaited = 0;
    return isCutShort ? REPLACEMENT : '';
  }

  function begin(byte: number): string {
    if (byte < 0x80) return String.fromCharCode(byte);
    if (byte >= 0xf8) return REPLACEMENT;
    length = byte >= 0xf0 ? 4 : byte >= 0xe0 ? 3 : 2;
    awaited = length - 1;
    codePoint = byte & (0x7f >> length);
    return '';
  }

  function carryOn(byte: number): string {
    if (awaited === 0) return REPLACEMENT;
    codePoint = (codePoint << 6) | (byte & 0x3f);
    awaited -= 1;
    if (awaited > 0) return '';
    const isSurrogate = codePoint >= 0xd800 && codePoint <= 0xdfff;
    const isCharacter = codePoint >= LEAST_CODE_POINT[length] && codePoint <= 0x10ffff && !isSurrogate;
    return isCharacter ? String.fromCodePoint(codePoint) : REPLACEMENT;
  }

  return {
    write: bytes =>
      bytes.reduce((text, byte) => text + (byte >> 6 === 0b10 ? carryOn(byte) : end() + begin(byte)), ''),
    end,
  };
}
