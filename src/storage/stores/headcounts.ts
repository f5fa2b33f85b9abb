/** Whether a store has a promoter of its own: what lists of stores are narrowed to. */
export const headcounts = ['PC Shop', 'Non-PC Shop'];
