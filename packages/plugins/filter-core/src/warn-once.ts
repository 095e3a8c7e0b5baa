export { warnOnce } from '@qandor/core';
