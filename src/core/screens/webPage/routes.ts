import { needing, type Routes } from '@/core/navigation/navigation';

const page = ['urlPage', 'link'];

export const routes: Routes = {
  trainee: needing(page, () => require('./WebViewScreen').WebViewScreen),
  WebView: needing(page, () => require('./WebViewScreen').WebViewScreen),
};
