export const NotifyDetail = () => null;
