export { Carousel as Pages } from '@/components/carousel/Carousel';
