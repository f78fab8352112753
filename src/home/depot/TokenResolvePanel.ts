import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { GoodProxy } from "../../model/good/GoodProxy";
import type { GoodVO } from "../../model/good/GoodVO";
import { RewardUtils } from "../../model/good/RewardUtils";
import { RewardVO } from "../../model/good/RewardVO";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { DepotPanel } from "./DepotPanel";
import { TokenResolveUI } from "./TokenResolveUI";

/** Turns the tokens of all heroes of some rarities into material at once. */
export class TokenResolvePanel extends TweenPanel {
    private _ui!: TokenResolveUI;

    constructor(private readonly depot: DepotPanel) {
        super();
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override layout(): void {
        super.layout();
        this._ui = new TokenResolveUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (this._ui.selectArr.length) this.resolveAll(this._ui.selectArr);
    }

    private resolveAll(rarities: readonly number[]): void {
        const tokens = GoodProxy.instance.list.filter(({ baseInfo, lock }) => {
            const hero = baseInfo.label === 4 && !lock ? HeroProxy.instance.getInfoByToken(baseInfo.id) : null;
            return !!hero && rarities.includes(hero.rare + 1);
        });
        if (tokens.length) this.resolve(tokens);
        else EffectManager.addPopLang(502);
    }

    private resolve(tokens: readonly GoodVO[]): void {
        const souls = tokens.reduce((sum, { baseInfo, amount }) => sum + (baseInfo.quality - 2) * amount.v, 0);
        RewardUtils.addMulti([new RewardVO(1701, souls)], true);
        for (const { baseInfo, amount } of tokens) GoodProxy.instance.useItem(baseInfo.id, amount.v, false);
        this.depot.UI.updateTab();
        this.close();
    }
}
