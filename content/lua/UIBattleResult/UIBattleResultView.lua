local BattleResult = {
    self = nil,
    Btn_Complete = nil,
    Img_Glow = nil,
    Group_Paper = {
        self = nil,
        Group_Title = {
            self = nil,
            Txt_Title = nil,
        },
        Txt_Words = nil,
        StaticGrid_Crew = {
            self = nil,
        },
        Group_Found = {
            self = nil,
            Txt_Exp = nil,
            Txt_Words = nil,
            Txt_Lesson = nil,
            Btn_Growth = {
                self = nil,
                Hover = nil,
                Txt_Label = nil,
            },
            StaticGrid_Things = {
                self = nil,
            },
        },
        Btn_Watch = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
        },
        Btn_Again = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
        },
        Btn_Home = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
        },
    },
    Guard = nil,
}
return BattleResult
