import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  trainee: () => require('./WebViewScreen').WebViewScreen,
  WebView: () => require('./WebViewScreen').WebViewScreen,
};
