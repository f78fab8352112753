/*
 * Keeps one panel for each kind of tooltip and remembers the one shown last. show picks the panel
 * by its kind and hands it the data, and clean closes the remembered panel. A new kind needs an
 * entry in TipData and one in panels.
 */
import type { EquipInforVO } from "../../config/goods/EquipInforVO";
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import type { GrailInforVO } from "../../config/goods/GrailInforVO";
import { once, single } from "../../engine/single";
import type { EquipVO } from "../../model/equip/EquipVO";
import type { GrailVO } from "../../model/grail/GrailVO";
import { TipEquipPanel } from "./TipEquipPanel";
import { TipGoodPanel } from "./TipGoodPanel";
import { TipGrailBagPanel } from "./TipGrailBagPanel";
import { TipGrailPanel } from "./TipGrailPanel";
import { TipImagePanel } from "./TipImagePanel";
import { TipPaperPanel } from "./TipPaperPanel";
import { type StringTipData, TipStringPanel } from "./TipStringPanel";

/** The data of each kind of tooltip. */
export interface TipData {
    GOOD: GoodInforVO;
    EQUIP: EquipInforVO | EquipVO;
    /** Key of a picture. */
    IMAGE: string;
    STR: StringTipData;
    /** Styled text. */
    PAPER: string;
    GRAIL: GrailInforVO;
    GRAIL_BAG: GrailVO;
}

/**
 * Mapped over TipData, so that a missing panel, or one that takes other data than its kind, does
 * not compile.
 */
type TipPanels = { [kind in keyof TipData]: { initilize(data: TipData[kind]): void; close(): void } };

/** Opens the tooltips, with one panel for each kind. */
export class TipManager {
    static get instance(): TipManager {
        return single(TipManager);
    }

    /**
     * Made together with the manager and used again for each tooltip of the kind, so a panel must
     * replace its old content in initilize.
     */
    private readonly panels: TipPanels = {
        GOOD: new TipGoodPanel(),
        EQUIP: new TipEquipPanel(),
        IMAGE: new TipImagePanel(),
        STR: new TipStringPanel(),
        PAPER: new TipPaperPanel(),
        GRAIL: new TipGrailPanel(),
        GRAIL_BAG: new TipGrailBagPanel(),
    };
    private current: { close(): void } | null = null;

    constructor() {
        once(TipManager, "instance");
    }

    show<Kind extends keyof TipData>(kind: Kind, data: TipData[Kind]): void {
        const panel = this.panels[kind];
        this.current = panel;
        panel.initilize(data);
    }

    clean(): void {
        // Does nothing if no panel is remembered, so it can be called twice in a row.
        this.current?.close();
        this.current = null;
    }
}
