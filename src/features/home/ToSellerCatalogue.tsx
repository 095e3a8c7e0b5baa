import { useFocusEffect, useNavigation } from 'expo-router';
import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  type TabNavigationState,
} from 'expo-router/react-navigation';

type TabState = TabNavigationState<ParamListBase>;

const CATALOGUE = 'seller-catalog';

/**
 * Opens the catalogue for a buyer, and replaces home in the tabs' history, too. A plain redirect would leave it there:
 * the system's back button would lead from the catalogue to home, which opens the catalogue again, forever.
 */
export function ToSellerCatalogue() {
  const navigation = useNavigation<NavigationProp<ParamListBase, string, undefined, TabState>>();
  useFocusEffect(() => {
    navigation.dispatch(state => CommonActions.reset(openCatalogue(state)));
  });
  return null;
}

function openCatalogue(state: TabState): TabState {
  const index = state.routeNames.indexOf(CATALOGUE);
  const { key } = state.routes[index];
  const passed = state.history.filter(
    entry => entry.key !== key && entry.key !== state.routes[state.index].key,
  );
  return { ...state, index, history: [...passed, { type: 'route', key }] };
}
