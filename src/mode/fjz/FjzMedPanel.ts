import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { FjzGoodVO } from "./FjzGoodVO";
import type { FjzHeroPanel } from "./FjzHeroPanel";
import { FjzMedUI } from "./FjzMedUI";

/** Which medicines the hero takes. */
export class FjzMedPanel extends TweenPanel {
    private _ui!: FjzMedUI;

    constructor(private readonly parent: FjzHeroPanel) {
        super(true, 0);
    }

    initilize(goods: readonly FjzGoodVO[]): void {
        this.show();
        this._ui.initilize(goods);
    }

    override layout(): void {
        super.layout();
        this._ui = new FjzMedUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnOK") this.handleOK();
        else if (nameType === "btnClose") this.close();
    }

    handleOK(): void {
        const { selectList } = this._ui;
        if (!selectList.length) return;
        this.setVisible(false);
        this.parent.confirmMed(selectList);
    }
}
