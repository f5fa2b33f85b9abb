export const WebViewScreen = () => null;
