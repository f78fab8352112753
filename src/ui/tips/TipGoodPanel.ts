/*
 * Hands TipGoodUI to TipPanel, whose initilize shows the panel and passes the good on.
 */
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { TipGoodUI } from "./TipGoodUI";
import { TipPanel } from "./TipPanel";

/** Explains a good. */
export class TipGoodPanel extends TipPanel<GoodInforVO> {
    constructor() {
        super(TipGoodUI);
    }
}
