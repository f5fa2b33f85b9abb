/** The phone knows its own font. */
export const svgFont: string | undefined = undefined;

export const onShapePress = (onPress: (() => void) | undefined) => ({ onPress });
