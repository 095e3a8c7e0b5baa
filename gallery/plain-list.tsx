export { default } from '../scripts/bench/emptyApp/plain-list';
