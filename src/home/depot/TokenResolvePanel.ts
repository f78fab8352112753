/*
 * Turns whole stacks of hero tokens into material, chosen by the rarity of the hero they belong
 * to. The view supplies the ticked rarities, and the goods list is searched for unlocked tokens
 * that fit. Tokens found are handed over, the depot tab is redrawn and the window closes;
 * otherwise a message appears and the window stays.
 */
import { GoodTab } from "../../config/goods/GoodTab";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { GoodProxy } from "../../model/good/GoodProxy";
import type { GoodVO } from "../../model/good/GoodVO";
import { resolveTokens } from "../../model/good/useGood";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { DepotPanel } from "./DepotPanel";
import { DepotText } from "./DepotText";
import { TokenResolveUI } from "./TokenResolveUI";

/** Turns the tokens of all heroes of some rarities into material at once. */
export class TokenResolvePanel extends WindowPanel<TokenResolveUI> {
    protected override readonly view = TokenResolveUI;

    constructor(private readonly depot: DepotPanel) {
        super();
    }

    override onPanel({ nameType }: PanelEvent<TokenResolveUI>): void {
        if (nameType === "btnClose") this.close();
        else if (this._ui.selectArr.length) this.resolveAll(this._ui.selectArr);
    }

    private resolveAll(rarities: readonly number[]): void {
        const tokens = GoodProxy.instance.list.filter(({ baseInfo, lock }) => {
            // The hero is looked up for unlocked tokens alone. A good of another tab, a locked one
            // or a token without a hero gives null and is left out.
            const hero = baseInfo.label === GoodTab.TOKENS && !lock ? HeroProxy.instance.getInfoByToken(baseInfo.id) : null;
            // The view counts rarities from 1 and the hero from 0: a hero with rare 2 needs a
            // ticked 3.
            return !!hero && rarities.includes(hero.rare + 1);
        });
        if (tokens.length) this.resolve(tokens);
        else EffectManager.addPopLang(DepotText.NO_SUCH_TOKENS);
    }

    private resolve(tokens: readonly GoodVO[]): void {
        // The count is the full amount, so nothing of a chosen stack is meant to remain.
        resolveTokens(tokens.map(good => ({ good, count: good.amount.v })));
        this.depot.UI.updateTab();
        this.close();
    }
}
