// The figures and what a message does are the edition's own; all else is as in Tovrin's home.
export { HomeTovrin as HomeGarvo } from '../tovrin/HomeTovrin';
export { MenuTovrin as MenuGarvo } from '../tovrin/MenuTovrin';
