/*
 * Rolls new birds from a randomly chosen table row and turns attribute values into display text.
 * Caught birds store base values and growth, from which updateAtt derives the fighting values;
 * wild ones get their final values at once. Both share rollSkills, and both start with full
 * health.
 */
import { Lang } from "../../config/Lang";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { BirdEnemyData } from "./BirdEnemyData";
import { BirdProxy } from "./BirdProxy";
import { BirdVO } from "./BirdVO";

/** Creates birds, and formats their attributes. */
export class BirdUtils {
    /** A newly caught bird; whoever catches it puts it into a list. */
    static create(): BirdVO {
        const row = ArrayUtils.randomOne(BirdProxy.instance.configs);
        const bird = new BirdVO(row);
        const drawn = MathUtils.randomIntWithMax(1, 100);
        // The bounds are cumulative, so the first one not below the draw gives the quality: 15
        // gives 0, 16 gives 1, 60 gives 2.
        const quality = [15, 35, 60, 85, 95, 100].findIndex(bound => drawn <= bound);
        bird.quality.setv(quality);
        bird.grow.setv(row.growArr[quality].randValue(0));
        bird.baseHP.setv(row.hp.randValue());
        bird.baseATK.setv(row.attack.randValue());
        bird.baseDEF.setv(row.defense.randValue());
        rollSkills(bird);
        // Needs the skills rolled before it, since the rating reads them, and must precede the
        // next line, which copies the new maximum health.
        bird.updateAtt();
        bird.curHP.setv(bird.hp.v);
        return bird;
    }

    /** A wild bird, some of whose attributes are unknown. */
    static createEnemy(level: number): BirdEnemyData {
        const row = ArrayUtils.randomOne(BirdProxy.instance.configs);
        const enemy = new BirdEnemyData(row);
        const quality = MathUtils.randomIntWithMax(1, level <= 15 ? 3 : 5);
        // The same formula as in BirdVO.updateAtt: a growth of 5 at level 10 multiplies the rolled
        // values by 5.
        const growth = 0.1 * row.growArr[quality].randValue(0) * level;
        enemy.quality.setv(quality);
        enemy.hp.setv(row.hp.randValue() * growth);
        enemy.attack.setv(row.attack.randValue() * growth);
        enemy.defense.setv(row.defense.randValue() * growth);
        rollSkills(enemy);
        enemy.curHP.setv(enemy.hp.v);
        const hidden = ArrayUtils.randomSort(ArrayUtils.createNumArr(7)).slice(0, MathUtils.randomIntWithMax(1, 3));
        // Keeps the length of the list and puts 1 at each position drawn as hidden.
        enemy.hide = enemy.hide.map((_, i) => (hidden.includes(i) ? 1 : 0));
        return enemy;
    }

    /** A line for an attribute: 0 hit points, 1 attack, 2 defence, 3 dodge, 4 crit, 5 crit multiplier, 6 speed. */
    static formatAtt(index: number, value: number): string {
        return `${Lang.BIRD_ATT_NAME[index]}：${formatValue(index, value)}`;
    }
}

function rollSkills({ baseInfo, miss, crit, bei, rof }: BirdVO | BirdEnemyData): void {
    miss.setv(baseInfo.miss.randValue());
    crit.setv(baseInfo.crit.randValue());
    bei.setv(baseInfo.bei.randValue());
    rof.setv(baseInfo.rof.randValue());
}

function formatValue(index: number, value: number): string {
    if (index === 3 || index === 4) return `${value.toFixed(1)}%`;
    if (index === 5) return value.toFixed(2);
    // Speed is shown as attacks per 100 seconds, rounded down: an interval of 1.5 becomes 66.
    return String(Math.floor(index === 6 ? 100 / value : value));
}
