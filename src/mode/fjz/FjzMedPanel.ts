/*
 * Lets the player pick from the medicines handed in and passes the picked ones to the hero's
 * panel, which applies them.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { FjzGoodVO } from "./FjzGoodVO";
import type { FjzHeroPanel } from "./FjzHeroPanel";
import { FjzMedUI } from "./FjzMedUI";

/** Which medicines the hero takes. */
export class FjzMedPanel extends TweenPanel<FjzMedUI> {
    protected override readonly view = FjzMedUI;

    constructor(private readonly parent: FjzHeroPanel) {
        super(true, 0);
    }

    initilize(goods: readonly FjzGoodVO[]): void {
        this.show();
        this._ui.initilize(goods);
    }

    override onPanel({ nameType }: PanelEvent<FjzMedUI>): void {
        if (nameType === "btnOK") this.handleOK();
        else if (nameType === "btnClose") this.close();
    }

    handleOK(): void {
        const { selectList } = this._ui;
        // Without a choice the panel stays open and nothing is reported.
        if (!selectList.length) return;
        // The choice was read above, before the panel is hidden.
        this.setVisible(false);
        this.parent.confirmMed(selectList);
    }
}
