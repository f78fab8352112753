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
import type { HeroBodyVO } from "../../model/hero/HeroBodyVO";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import type { ABattle } from "../ABattle";
import { LoseUI } from "./LoseUI";

const heroes = (): HeroGameVO[] => LordProxy.instance.vo.hero.list;
const hasJar = (): boolean => GoodProxy.instance.getInfoByType(GoodUse.HERO_EXP).some(({ id }) => GoodProxy.instance.getNum(id) > 0);
const hasGear = (slot: HeroBodyVO): boolean => HeroProxy.instance.hasBetterEquip(slot, EquipProxy.instance.list);

/** Advice in the order of the buttons (feed heroes, equip them, train troops, pack items): the feature it needs and when it helps. */
const ADVICE = [
    { need: Feature.FEED_HEROES, helps: () => hasJar() && heroes().some(hero => !hero.isLordLevel) },
    { need: null, helps: () => heroes().some(({ body }) => body.list.some(hasGear)) },
    { need: Feature.TRAIN_TROOPS, helps: () => heroes().some(({ armyVO }) => armyVO.canUpgrade) },
    { need: Feature.BATTLE_PACK, helps: () => DotChecker.hasPackDot },
];

/** The battle is lost: the way out, and advice for the next time. */
export class LosePanel extends CenterPanel<LoseUI> {
    protected override readonly view = LoseUI;
    /** A tap on the advice opens the screen of the town where it can be followed. */
    private open_jumphome = false;

    constructor(private battle: ABattle | null) {
        super(true, 0.75);
    }

    initilize(kind: number, jumpHome = false): void {
        this.open_jumphome = jumpHome;
        this.show();
        const advice = ADVICE.map(({ need, helps }) => (!need || UnlockProxy.instance.isOpen(need)) && helps());
        this._ui.initilize(kind, advice);
    }

    override onPanel({ nameType, data }: PanelEvent<LoseUI, number>): void {
        if (nameType === "btnClose") this.battle?.handleQuit();
        else if (nameType === "changeModule") this.changeModule(data);
    }

    changeModule(advice: number): void {
        if (!this.open_jumphome) {
            this.battle?.handleQuit();
            return;
        }
        const module = advice < 3 ? "btnBarrack" : "btnPack";
        void SceneManager.instance.create(SceneID.HOME, { type: SceneParam.SHOW_MODULE, data: module }, true);
    }

    override destroy(): void {
        super.destroy();
        this.battle = null;
    }
}
