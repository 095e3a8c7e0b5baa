/*
 * Shows what one scan found, in a bottom sheet. The codes are listed one per line as type and
 * text, followed by the products and the document if the result has them. The message is used only
 * when there is neither, so a code that was read but led to nothing still gets an explanation.
 */
import { isolateCode } from '@/core/format/digits';
import { BottomSheet } from '@/design';
import { Caption, ErrorBoundary } from '@/patterns';

import { Notice } from '../parts/Notice';
import type { AssistantProduct, BarcodeResult } from '../payloads';
import { ProductsCard } from '../products/ProductsCard';
import { DocumentCard } from './DocumentCard';

interface BarcodeResultSheetProps {
  visible: boolean;
  result: BarcodeResult;
  onAddToCart?: (product: AssistantProduct, qty: number) => void;
  onClose: () => void;
}

/**
 * The result must carry a codes array, since it is mapped without a check; scanBarcodeFrame sees
 * to that. onAddToCart may be undefined and is handed on as it is.
 */
export function BarcodeResultSheet({ visible, result, onAddToCart, onClose }: BarcodeResultSheetProps) {
  return (
    <BottomSheet visible={visible} title="نتیجهٔ اسکن" onClose={onClose} testID="sheet-barcode">
      <ErrorBoundary
        subject={result}
        render={({ codes, products, document, message }) => (
          <>
            <Caption text={codes.map(({ type, text }) => isolateCode(`${type}: ${text}`)).join('\n')} />
            {!!products?.items.length && (
              <ProductsCard products={products} onAddToCart={onAddToCart} testID="barcode-products" />
            )}
            {!!document && <DocumentCard document={document} testID="barcode-document" />}
            {!products?.items.length && !document && (
              <Notice text={message} variant="body" tone="secondary" />
            )}
          </>
        )}
      />
    </BottomSheet>
  );
}
