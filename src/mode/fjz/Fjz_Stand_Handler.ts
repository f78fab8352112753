/*
 * Manages the stands and what a tap on them does: a stand with a living hero opens his window, an
 * empty one leads to the choice of a hero if the stock allows. The tapped stand waits in current
 * until chooseCallback puts the chosen hero on it, adds him to the battle and takes the price.
 * update drops the stands of the dead, and destroy clears the rest along with both windows.
 */
import { BattleManager } from "../../battle/BattleManager";
import { GatherManager } from "../../battle/gather/GatherManager";
import { CampManager } from "../../battle/manager/CampManager";
import { HeroManager } from "../../battle/manager/HeroManager";
import type { BattleHeroStatus } from "../../battle/role/BattleHeroStatus";
import { SkillManaType } from "../../battle/role/SkillManaType";
import { BattleChoosePanel } from "../../battle/screen/BattleChoosePanel";
import { Lang } from "../../config/Lang";
import type { snum } from "../../core/snum";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { Battle_FJZ } from "./Battle_FJZ";
import { Battle_Hero_FJZ_VO } from "./Battle_Hero_FJZ_VO";
import { Fjz_Stand_Item } from "./Fjz_Stand_Item";
import { FjzHeroPanel } from "./FjzHeroPanel";
import { FjzText } from "./FjzText";
import { TD_Hero } from "./TD_Hero";

/** How many heroes have a button for their skill. */
const BUTTONS = 5;
/**
 * Attack ranges given to heroes on stands, by whether their skin fights from afar.
 */
const FAR = 240;
const NEAR = 120;

/** The stands beside the paths, and the heroes whom the player puts on them. */
export class Fjz_Stand_Handler {
    private readonly list: Fjz_Stand_Item[] = [];
    private readonly wood: number;
    private readonly mine: number;
    private readonly choose = new BattleChoosePanel(this.chooseCallback, this);
    private readonly window = new FjzHeroPanel();
    /**
     * The stand that the open choice is for; selectItem sets it before chooseCallback can need it.
     */
    private current: Fjz_Stand_Item | null = null;
    /** Heroes placed so far. */
    private count = 0;

    constructor(private readonly battle: Battle_FJZ) {
        // The outer brackets are needed, as a statement that opens with a brace would be read as a
        // block.
        ({ wood: this.wood, mine: this.mine } = battle.vo.standCost);
        for (const [x, y] of battle.info.standArr) {
            const stand = new Fjz_Stand_Item(x, y);
            stand.on("pointertap", () => this.selectItem(stand));
            BattleManager.instance.layer.obj.addChild(stand);
            this.list.push(stand);
        }
    }

    selectItem(stand: Fjz_Stand_Item): void {
        // A dead hero's stand stays in the list until the next update, so taps on it are ignored
        // here.
        if (BattleManager.isEnd || stand.hero?.isDead) return;
        if (stand.hero) this.window.initilize(stand.hero);
        else if (this.checkStock()) {
            this.current = stand;
            this.choose.initilize(HeroManager.instance.list, 1, FjzText.CHOOSE_FOR_STAND);
        }
    }

    /** False when wood or ore is short, after a message. */
    private checkStock(): boolean {
        const { wood, mine } = GatherManager.instance;
        // Colours each price by itself, so the message shows which of the two is short.
        const colour = (stock: snum, cost: number): Ink => (stock.v < cost ? Ink.lack : Ink.good);
        if (wood.v >= this.wood && mine.v >= this.mine) return true;
        const costs = [
            Lang.load(FjzText.WOOD, colour(wood, this.wood), this.wood),
            Lang.load(FjzText.ORE, colour(mine, this.mine), this.mine),
        ];
        EffectManager.addPopText(Lang.load(FjzText.LACKS_MATERIAL) + costs.join("，"));
        return false;
    }

    chooseCallback([chosen]: readonly BattleHeroStatus[]): void {
        // Set by selectItem, the one place that opens the choice.
        const stand = this.current!;
        chosen.status.setv(1);
        const vo = new Battle_Hero_FJZ_VO(chosen.vo);
        // Replaces the range that the hero would otherwise bring along.
        vo.curRange.setv(vo.skinInfo.isFar ? FAR : NEAR);
        const hero = new TD_Hero(vo);
        // Undoes the offset of the stand's image: a stand centred on (300, 200) has its image at
        // (275, 180), and the hero is born at (300, 200) again.
        hero.setBorn(stand.x + 25, stand.y + 20);
        const { baseInfo, level } = chosen.vo.skillVO;
        // The hero starts with his own skill at its present level; silks add others later.
        hero.skill.create(baseInfo, level.v);
        CampManager.instance.add(hero);
        // The first five heroes, at counts 0 to 4, get a button. From the sixth on the skill is
        // set to run by itself. The count does not go down when a hero dies, so his button place
        // is not given out again.
        if (this.count < BUTTONS) this.battle.heroGroup.addHero(hero);
        else hero.skill.setAuto(SkillManaType.SELF);
        // The setter also stretches the touch area to the hero's height.
        stand.hero = hero;
        this.count++;
        GatherManager.instance.wood.add(-this.wood);
        GatherManager.instance.mine.add(-this.mine);
        SoundManager.audio.play("AUDIO_PUT_FINISH");
    }

    /** Removes the stands of dead heroes: they cannot be used again. */
    update(): void {
        const { list } = this;
        // Goes backwards, since splice moves the later stands down by one and a forward loop would
        // skip the next.
        for (let i = list.length - 1; i >= 0; i--) if (list[i].hero?.isDead) list.splice(i, 1)[0].destroy();
    }

    destroy(): void {
        this.choose.destroy();
        this.window.destroy();
        for (const stand of this.list) stand.destroy();
        this.list.length = 0;
        this.current = null;
    }
}
