export { LoginMYR as LoginHBN } from './LoginMYR';
