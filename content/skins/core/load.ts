import { gold, wood } from "../kitButtons";
import { bar } from "../kitCells";
import { hidden, named, type Part, put, row, skin, stack } from "../kitLayout";
import { label, words } from "../kitText";

const INK = "#2a100b";

/** Drawn by code, as hardly any picture is loaded yet. */
const plate = (colour: string, edge: number): Part =>
    put({ is: "rect", colour, radius: 14 - edge, w: 620 - 2 * edge, h: 214 - 2 * edge }, { left: edge - 30, top: edge - 112 });

/** The plate is shown when the screen behind is only dimmed. */
export const LOAD_UI = skin(
    560,
    120,
    named("groupPlate", stack(plate(INK, 0), plate("#b9701f", 2), plate("#3a1a12", 4))),
    put(bar("imgBar", 560, "GOLD"), { left: 0, top: 0 }),
    put(label("txtPer", "light", { w: 560 }), { left: 0, top: 24 }),
    put(label("txtTip", "light", { w: 560, h: 44 }), { left: 0, top: 50 }),
    put(
        hidden(
            named(
                "groupFail",
                row(words("加载失败，请检查网络", "bright"), wood("btnBack", "返回", "M"), gold("btnRetry", "重新加载", "M")),
            ),
        ),
        {
            centerX: 0,
            top: 50,
        },
    ),
);
