export const LinkPage = () => null;
