import { useMutation } from '@tanstack/react-query';

import { changePassword } from './service';

export const useChangePassword = () => useMutation({ mutationFn: changePassword });
