local Bag = {
    self = nil,
    Shade = nil,
    Group_Window = {
        self = nil,
        Img_Icon = nil,
        Txt_Title = nil,
        Line = nil,
        Btn_Close = {
            self = nil,
            Glow = nil,
            Sign = nil,
        },
        Btn_Log = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
            Book = nil,
        },
        Group_Tabs = {
            self = nil,
            Btn_All = {
                self = nil,
                Hover = nil,
                Img_Chosen = nil,
                Txt_Label = nil,
            },
            Btn_Things = {
                self = nil,
                Hover = nil,
                Img_Chosen = nil,
                Txt_Label = nil,
            },
            Btn_Materials = {
                self = nil,
                Hover = nil,
                Img_Chosen = nil,
                Txt_Label = nil,
            },
            Btn_Gear = {
                self = nil,
                Hover = nil,
                Img_Chosen = nil,
                Txt_Label = nil,
            },
        },
        TabLine = nil,
        ScrollGrid_Items = {
            self = nil,
        },
        Group_Detail = {
            self = nil,
            Halo = nil,
            Img_Icon = nil,
            Txt_Name = nil,
            Txt_Kind = nil,
            Txt_Words = nil,
            Btn_Use = {
                self = nil,
                Hover = nil,
                Txt_Label = nil,
            },
            Group_Own = {
                self = nil,
                Txt_Own = nil,
            },
        },
    },
    Group_Large = {
        self = nil,
        Shade = nil,
        Halo = nil,
        Paper = nil,
        PaperHalo = nil,
        Img_Icon = nil,
        Txt_Name = nil,
        Txt_Kind = nil,
        Txt_Words = nil,
    },
}
return Bag
