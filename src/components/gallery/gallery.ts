import type { ComponentType } from 'react';

/** The pages of the gallery, each with components in their states. A new component needs a page here. */
export const pages: Record<string, () => ComponentType> = {
  Header: () => require('./pages/HeaderPage').HeaderPage,
  Loading: () => require('./pages/LoadingPage').LoadingPage,
  Form: () => require('./pages/FormPage').FormPage,
  Fault: () => require('./pages/FaultPage').FaultPage,
  Numbers: () => require('./pages/NumbersPage').NumbersPage,
  Buttons: () => require('./pages/ButtonsPage').ButtonsPage,
  Notices: () => require('./pages/NoticesPage').NoticesPage,
  Sheets: () => require('./pages/SheetsPage').SheetsPage,
  Browser: () => require('./pages/BrowserPage').BrowserPage,
  Icons: () => require('./pages/IconsPage').IconsPage,
  Calendar: () => require('./pages/CalendarPage').CalendarPage,
  Choice: () => require('./pages/ChoicePage').ChoicePage,
  Pick: () => require('./pages/PickPage').PickPage,
  List: () => require('./pages/ListPage').ListPage,
  Tabs: () => require('./pages/TabsPage').TabsPage,
  Swipe: () => require('./pages/SwipePage').SwipePage,
  Charts: () => require('./pages/ChartsPage').ChartsPage,
  Records: () => require('./pages/RecordsPage').RecordsPage,
  Products: () => require('./pages/ProductsPage').ProductsPage,
  'Grouped rows': () => require('./pages/GroupedRowsPage').GroupedRowsPage,
  Tracking: () => require('./pages/TrackingPage').TrackingPage,
  Questions: () => require('./pages/QuestionsPage').QuestionsPage,
  Photos: () => require('./pages/PhotosPage').PhotosPage,
  Map: () => require('./pages/MapPage').MapPage,
};
