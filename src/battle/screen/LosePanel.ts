import { Feature } from "../../config/ids/Feature";
import { GoodUse } from "../../config/ids/Good";
import type { PanelEvent } from "../../core/PanelEvent";
import { CenterPanel } from "../../core/panel/CenterPanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SceneParam } from "../../core/scene/SceneParam";
import { DotChecker } from "../../model/dot/DotChecker";
import { EquipProxy } from "../../model/equip/EquipProxy";
import { GoodProxy } from "../../model/good/GoodProxy";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import type { ABattle } from "../ABattle";
import { LoseUI } from "./LoseUI";

const isOpen = (feature: Feature): boolean => UnlockProxy.instance.isOpen(feature);
const hasJar = (): boolean => GoodProxy.instance.getInfoByType(GoodUse.HERO_EXP).some(({ id }) => GoodProxy.instance.getNum(id) > 0);

/** Advice in the order of its buttons (feed heroes, equip them, train troops): whom it helps. The fourth is to pack items. */
const HELPS: readonly ((hero: HeroGameVO) => boolean)[] = [
    hero => isOpen(Feature.FEED_HEROES) && !hero.isMaxLevel && !hero.isLordLevel && hasJar(),
    ({ body }) => body.list.some(slot => HeroProxy.instance.hasBetterEquip(slot, EquipProxy.instance.list)),
    ({ armyVO }) => isOpen(Feature.TRAIN_TROOPS) && armyVO.canUpgrade,
];

/** The strongest hero whom an advice helps. */
const heroFor = (helps: (hero: HeroGameVO) => boolean): HeroGameVO | undefined => LordProxy.instance.vo.hero.sortList.find(helps);

/** The town has red dots that lead to more strength. */
function townWaits(): boolean {
    const { hasDepotDot, hasTalentDot, hasWantedDot, hasDailyDot } = DotChecker;
    return hasDepotDot || hasTalentDot || hasWantedDot || hasDailyDot || [1, 2].some(street => DotChecker.hasNpcDot(street));
}

/** The battle is lost: the way out, and advice for the next time. */
export class LosePanel extends CenterPanel<LoseUI> {
    protected override readonly view = LoseUI;

    constructor(private battle: ABattle | null) {
        super(true, 0.75);
    }

    /** `trains`: soldiers can be trained in this battle. */
    initilize(kind: number, trains = false): void {
        this.show();
        const packs = isOpen(Feature.BATTLE_PACK) && DotChecker.hasPackDot;
        const advice = [...HELPS.map(helps => heroFor(helps) !== undefined), packs];
        this._ui.initilize(kind, advice, trains, !advice.includes(true) && townWaits());
    }

    override onPanel({ nameType, data }: PanelEvent<LoseUI, number>): void {
        if (nameType === "btnClose") this.battle?.handleQuit();
        else if (nameType === "changeModule") this.changeModule(data);
    }

    /** Opens the window of the town where the advice can be followed. */
    changeModule(advice: number): void {
        const data = advice < HELPS.length ? ["btnBarrack", heroFor(HELPS[advice])] : "btnPack";
        this.battle?.leaveFor(() => void SceneManager.instance.create(SceneID.HOME, { type: SceneParam.SHOW_MODULE, data }, true));
    }

    override destroy(): void {
        super.destroy();
        this.battle = null;
    }
}
