import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { NeedVO } from "../../model/good/NeedVO";
import { Good } from "../ids/Good";

/** One way to refine a piece: what it costs, and how many attributes it may bring. */
export class RefineCostData {
    readonly stuff: NeedVO;
    readonly price: NeedVO;
    private readonly runningSums: number[];

    /** material good id & amount & price in the premium currency & weight of one attribute & weight of two ... */
    constructor(text: string) {
        const [stuff, amount, price, ...weights] = ArrayUtils.stringToNumArr(text);
        this.stuff = new NeedVO(stuff, amount);
        this.price = new NeedVO(Good.INGOT, price);
        let sum = 0;
        this.runningSums = weights.map(weight => {
            sum += weight;
            return sum;
        });
    }

    /** Draws how many attributes a refining brings. */
    get randNum(): number {
        const drawn = MathUtils.randomIntWithMax(1, this.runningSums.at(-1)!);
        return this.runningSums.findIndex(sum => drawn <= sum) + 1 || 1;
    }
}
