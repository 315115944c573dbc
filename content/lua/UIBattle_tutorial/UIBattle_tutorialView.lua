local Battle_tutorial = {
    self = nil,
    Shade = nil,
    Group_Paper = {
        self = nil,
        Group_Title = {
            self = nil,
            Txt_Title = nil,
        },
        Img_Picture = nil,
        SkelAnimation_Figure = nil,
        Txt_Words = nil,
        Txt_Page = nil,
        Btn_Back = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
        },
        Btn_Next = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
        },
    },
}
return Battle_tutorial
