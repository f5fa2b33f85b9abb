// On an iPhone, the native pager can stay empty in a screen that has just opened, and can end the application while the
// keyboard is open.
export { Carousel as Pages } from '@/components/carousel/Carousel';
