export type Piece = { text: string } | { link: string };
/** A paragraph of texts and links, or a picture between paragraphs. */
export type Block = { pieces: Piece[] } | { picture: string };

export const isPicture = (address: string) => ['.png', '.jpg', '.jpeg'].some((ending) => address.includes(ending));

/** The text of a message with its web addresses as links and pictures; words end at blanks only. */
export function blocksOf(body: string): Block[] {
  const blocks: Block[] = [];
  const add = (piece: Piece) => {
    const last = blocks.at(-1);
    if (last && 'pieces' in last) last.pieces.push(piece);
    else blocks.push({ pieces: [piece] });
  };
  for (const word of body.split(' ')) {
    if (!word.includes('http')) add({ text: `${word} ` });
    else if (isPicture(word)) blocks.push({ picture: addressIn(word) });
    else {
      add({ link: addressIn(word) });
      add({ text: ' ' });
    }
  }
  return blocks;
}

/** The address in a text that may have line breaks and other words before it; a route's name stays whole. */
export function addressIn(text: string): string {
  const line = text.replaceAll(/[\r\n]/g, '');
  return line.slice(Math.max(0, line.indexOf('http')));
}
