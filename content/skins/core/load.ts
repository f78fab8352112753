import { gold, wood } from "../kitButtons";
import { bar } from "../kitCells";
import { hidden, named, put, row, skin } from "../kitLayout";
import { label, words } from "../kitText";

export const LOAD_UI = skin(
    560,
    120,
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
            top: 96,
        },
    ),
);
