/** What screens do alike. Features import from here; inside this floor, import from the defining file. */
export { AccessGate, type MenuPage } from './access/AccessGate';
export { NoAccess } from './access/NoAccess';

export { Answer } from './answer/Answer';
export { BeingRenewed } from './answer/BeingRenewed';
export { FailsAlone } from './answer/FailsAlone';
export { NoAnswer } from './answer/NoAnswer';
export { usePullToRefresh } from './answer/usePullToRefresh';
export { useReadError } from './answer/useReadError';
export { useRenewOnReturn } from './answer/useRenewOnReturn';

export type { ChangeRecipe, Doubt, Outcome } from './change/GuardedChange';
export { type Change, type ChangeHandlers, useAwaitChanges, useChange } from './change/useChange';
export { useSavedValue, useSettleValues, type ValueEditor } from './change/useSavedValue';

export { HeaderButton } from './controls/HeaderButton';
export { PressableCard } from './controls/PressableCard';
export { FilterRow } from './controls/FilterRow';
export { QtyStepper } from './controls/QtyStepper';
export { SquareButton } from './controls/SquareButton';
export { TextLink } from './controls/TextLink';

export { type Fact, FactRow } from './facts/FactRow';
export { FactRows } from './facts/FactRows';
export { IconLine } from './facts/IconLine';
export { KeyValues } from './facts/KeyValues';
export { PaperNumber } from './facts/PaperNumber';

export { ItemBox } from './layout/ItemBox';
export { Row } from './layout/Row';

export { CellGap } from './list/CellGap';
export { distinctRows } from './list/distinctRows';
export { ListEnd } from './list/ListEnd';
export { PagedList, type PagedRead } from './list/PagedList';
export { RowList } from './list/RowList';

export { backToMore, MORE_ROUTE } from './moves/backToMore';
export { TabStack } from './moves/TabStack';
export { useMoves } from './moves/useMoves';
export { useRouteParams } from './moves/useRouteParams';

export { useSearch } from './search/useSearch';

export { ConfirmSheet } from './sheets/ConfirmSheet';
export { FilterSheet } from './sheets/FilterSheet';
export { FormSheet } from './sheets/FormSheet';
export { SheetSlot } from './sheets/SheetSlot';
export { type FilterDraft, useFilterDraft } from './sheets/useFilterDraft';
export { useLastShown } from './sheets/useLastShown';
