import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { Ink } from "../../engine/inks";
import { WindowSet } from "../../home/WindowSet";
import { LordProxy } from "../../model/lord/LordProxy";
import { FarwarProxy } from "../../model/union/FarwarProxy";
import { UnionProxy } from "../../model/union/UnionProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { UnionMainUI, WAR_LEVEL } from "./UnionMainUI";

/** What the houses of the guild hold. */
const WINDOWS: Record<string, string | undefined> = {
    btnHall: "UnionHallPanel",
    btnDonate: "UnionDonatePanel",
    btnShop: "UnionShopPanel",
    btnAtt: "UnionAttPanel",
    btnTask: "UnionTaskPanel",
};

/** The guild's ground with its houses and its people. */
export class UnionMainPanel extends BasePanel<UnionMainUI> {
    protected override readonly view = UnionMainUI;
    private readonly windows = new WindowSet();

    constructor() {
        super(false);
    }

    protected override place(): void {
        this.add(this._ui, Layers.frameLayer);
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_RED_DOT, this._ui.refreshDot, this._ui);
        this.listen(EventName.REFRESH_ASSET, this._ui.refreshAsset, this._ui);
    }

    override show(): void {
        super.show();
        this._ui.initilize(UnionProxy.instance.data!);
    }

    override onPanel({ nameType }: PanelEvent<UnionMainUI>): void {
        const window = WINDOWS[nameType];
        if (nameType === "btnHall") this._ui.imgTipHall.visible = false;
        if (window) void this.windows.open(window);
        else if (nameType === "btnClose") void SceneManager.instance.create(SceneID.HOME);
        else if (nameType === "btnMoney") void this.windows.open("MallPanel", []);
        else if (nameType === "btnFarwar") this.goToWar();
    }

    private goToWar(): void {
        if (LordProxy.instance.vo.level.v < WAR_LEVEL) EffectManager.addPopText(Lang.load(CommonText.FARWAR_LEVEL, Ink.accent, WAR_LEVEL));
        else FarwarProxy.instance.enter();
    }

    override destroy(): void {
        this.windows.destroy();
        super.destroy();
    }
}
