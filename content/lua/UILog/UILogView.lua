local Log = {
    self = nil,
    Shade = nil,
    Group_Cover = {
        self = nil,
        Btn_Open = {
            self = nil,
            Hover = nil,
        },
        Cover = nil,
        Img_Title = nil,
        Txt_Open = nil,
    },
    Group_Book = {
        self = nil,
        Group_Tabs = {
            self = nil,
            Btn_Crew = {
                self = nil,
                Paper = nil,
                Hover = nil,
                Img_Chosen = nil,
                Icon = nil,
            },
            Btn_Foes = {
                self = nil,
                Paper = nil,
                Hover = nil,
                Img_Chosen = nil,
                Icon = nil,
            },
            Btn_Sights = {
                self = nil,
                Paper = nil,
                Hover = nil,
                Img_Chosen = nil,
                Icon = nil,
            },
            Btn_Records = {
                self = nil,
                Paper = nil,
                Hover = nil,
                Img_Chosen = nil,
                Icon = nil,
            },
            Btn_Films = {
                self = nil,
                Paper = nil,
                Hover = nil,
                Img_Chosen = nil,
                Icon = nil,
            },
        },
        Pages = {
            self = nil,
        },
        Page_Leaves = {
            self = nil,
        },
        Img_Leaf = {
            self = nil,
            Edge = nil,
        },
        Ribbon = nil,
        Btn_Next = {
            self = nil,
            Plain = nil,
            Lifted = nil,
        },
        Btn_Back = {
            self = nil,
            Plain = nil,
            Lifted = nil,
        },
    },
    Btn_Before = nil,
    Btn_After = nil,
    Btn_Close = {
        self = nil,
        Glow = nil,
        Sign = nil,
    },
}
return Log
