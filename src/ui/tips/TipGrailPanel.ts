/*
 * Hands TipGrailUI to TipPanel, for a grail's configuration and not for an owned grail.
 */
import type { GrailInforVO } from "../../config/goods/GrailInforVO";
import { TipGrailUI } from "./TipGrailUI";
import { TipPanel } from "./TipPanel";

/** Explains a kind of grail. */
export class TipGrailPanel extends TipPanel<GrailInforVO> {
    constructor() {
        super(TipGrailUI);
    }
}
