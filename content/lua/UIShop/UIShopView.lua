local Shop = {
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
        Oil = nil,
        Txt_Oil = nil,
        Glims = nil,
        Txt_Glims = nil,
        Tickets = nil,
        Txt_Tickets = nil,
        StaticGrid_Stores = {
            self = nil,
        },
        TabLine = nil,
        ScrollGrid_Goods = {
            self = nil,
        },
        Group_Detail = {
            self = nil,
            Halo = nil,
            Img_Icon = nil,
            Txt_Name = nil,
            Txt_Kind = nil,
            Txt_Words = nil,
            Txt_Own = nil,
            Btn_Trade = {
                self = nil,
                Hover = nil,
                Txt_Label = nil,
            },
        },
    },
}
return Shop
