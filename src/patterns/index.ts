/** The parts that screens share. Features import from here, files in `patterns` from the defining file. */
export { AccessGate, type MenuPage } from './access/AccessGate';
export { NoAccess } from './access/NoAccess';

export { Answer } from './answer/Answer';
export { BeingRenewed } from './answer/BeingRenewed';
export { choicesState } from './answer/choicesState';
export { ErrorBoundary } from './answer/ErrorBoundary';
export { NoAnswer } from './answer/NoAnswer';
export { isOutdated, OutdatedNotice } from './answer/OutdatedNotice';
export { usePullToRefresh } from './answer/usePullToRefresh';
export { useReadError } from './answer/useReadError';
export { useRenewOnOpening } from './answer/useRenewOnOpening';
export { useRenewOnReturn } from './answer/useRenewOnReturn';

export { beforeSending } from './change/beforeSending';
export { type ChangeRecipe, noLongerListed, type Outcome } from './change/GuardedChange';
export { useAfterSettling } from './change/useAfterSettling';
export {
  type Change,
  type ChangeHandlers,
  type Progress,
  useAwaitChanges,
  useChange,
} from './change/useChange';
export { useAwaitValues, useSavedValue, useSettleValues, type ValueEditor } from './change/useSavedValue';
export { useSettleEdits } from './change/useSettleEdits';
export { type TypedValue, useTypedValue } from './change/useTypedValue';

export { ActionRow } from './controls/ActionRow';
export { FilterRow } from './controls/FilterRow';
export { HeaderButton } from './controls/HeaderButton';
export { NumberInput } from './controls/NumberInput';
export { PillButton } from './controls/PillButton';
export { PressableCard } from './controls/PressableCard';
export { QtyStepper } from './controls/QtyStepper';
export { ResultRow } from './controls/ResultRow';
export { type Choice, choiceOf, SingleChoice } from './controls/SingleChoice';
export { SquareButton } from './controls/SquareButton';
export { Stepper } from './controls/Stepper';
export { TextLink } from './controls/TextLink';
export { useTakesPress } from './controls/useTakesPress';

export { Caption, type CaptionProps } from './facts/Caption';
export { Copyable } from './facts/Copyable';
export { type Fact, FactRow } from './facts/FactRow';
export { FactRows } from './facts/FactRows';
export { IconBadge } from './facts/IconBadge';
export { IconLine } from './facts/IconLine';
export { IconTile } from './facts/IconTile';
export { KeyValues } from './facts/KeyValues';
export { PaperNumber } from './facts/PaperNumber';
export { PriceTrend } from './facts/PriceTrend';
export { type SummaryFigure, SummaryTiles } from './facts/SummaryTiles';

export { Divider } from './layout/Divider';
export { ItemBox } from './layout/ItemBox';
export { Row } from './layout/Row';

export { CellGap } from './list/CellGap';
export { ClearFiltersLink } from './list/ClearFiltersLink';
export { CountLine } from './list/CountLine';
export { keyedRows } from './list/keyedRows';
export { PagedList, type PagedRead } from './list/PagedList';
export { RowList } from './list/RowList';
export { shownOf } from './list/shownOf';

export { backToMore, MORE_ROUTE } from './moves/backToMore';
export { recordKey } from './moves/recordKey';
export { TabStack } from './moves/TabStack';
export { useMoves } from './moves/useMoves';
export { useRouteParams } from './moves/useRouteParams';

export { ServerThumbnail } from './pictures/ServerThumbnail';

export { useSearch } from './search/useSearch';

export { ConfirmSheet } from './sheets/ConfirmSheet';
export { FilterSheet } from './sheets/FilterSheet';
export { type FilterOpening, FilterSlot } from './sheets/FilterSlot';
export { FormSheet } from './sheets/FormSheet';
export { SheetButtons } from './sheets/SheetButtons';
export { SheetSlot } from './sheets/SheetSlot';
export { useFilterDraft } from './sheets/useFilterDraft';
export { useLastShown } from './sheets/useLastShown';

// Parts of the design kit, for a feature's own card or control that has to look like those of the kit.
export { Pill } from '../design/components/choice/Pill';
export { selectedButton } from '../design/components/choice/selectedButton';
export { UnbrokenText } from '../design/components/display/UnbrokenText';
export { cardSurface } from '../design/components/frame/cardSurface';
export { keyboardScrolling, listScrolling } from '../design/components/frame/keyboardScrolling';
export { LeftToRight } from '../design/components/frame/LeftToRight';
export { ModalWindow } from '../design/components/frame/ModalWindow';
export { ScrollRow } from '../design/components/frame/ScrollRow';
export { FieldsLock } from '../design/components/input/FieldsLock';
export { AmountFigure } from '../design/components/money/AmountFigure';
export { RevealArea } from '../design/components/money/RevealArea';
export { CropArea } from '../design/components/picture/CropArea';
export { SideBySide } from '../design/components/sheet/SideBySide';
export { useIsSheetOpen } from '../design/components/sheet/openSheets';
export { DOUBLE_TAP_MS, SHEET_LEAVES_MS } from '../design/components/sheet/useSheetMotion';
export { Icon } from '../design/theme/Icon';
export { typedFrom } from '../design/theme/textFlow';
