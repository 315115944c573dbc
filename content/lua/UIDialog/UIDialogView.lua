local Dialog = {
    self = nil,
    Img_Shade = nil,
    Btn_Next = nil,
    Video_Film = nil,
    Group_Stage = {
        self = nil,
        Group_View = {
            self = nil,
            Img_Place = nil,
            Skel_Place = nil,
            Group_People = {
                self = nil,
                Group_Speaker_001 = {
                    self = nil,
                    Skel_Figure = nil,
                    Img_Portrait = {
                        self = nil,
                        Img_Face = nil,
                    },
                },
                Group_Speaker_002 = {
                    self = nil,
                    Skel_Figure = nil,
                    Img_Portrait = {
                        self = nil,
                        Img_Face = nil,
                    },
                },
                Group_Speaker_003 = {
                    self = nil,
                    Skel_Figure = nil,
                    Img_Portrait = {
                        self = nil,
                        Img_Face = nil,
                    },
                },
                Group_Speaker_004 = {
                    self = nil,
                    Skel_Figure = nil,
                    Img_Portrait = {
                        self = nil,
                        Img_Face = nil,
                    },
                },
                Group_Speaker_005 = {
                    self = nil,
                    Skel_Figure = nil,
                    Img_Portrait = {
                        self = nil,
                        Img_Face = nil,
                    },
                },
                Group_Speaker_006 = {
                    self = nil,
                    Skel_Figure = nil,
                    Img_Portrait = {
                        self = nil,
                        Img_Face = nil,
                    },
                },
                Group_Speaker_007 = {
                    self = nil,
                    Skel_Figure = nil,
                    Img_Portrait = {
                        self = nil,
                        Img_Face = nil,
                    },
                },
                Group_Speaker_008 = {
                    self = nil,
                    Skel_Figure = nil,
                    Img_Portrait = {
                        self = nil,
                        Img_Face = nil,
                    },
                },
                Group_Speaker_009 = {
                    self = nil,
                    Skel_Figure = nil,
                    Img_Portrait = {
                        self = nil,
                        Img_Face = nil,
                    },
                },
            },
        },
    },
    Img_Foot = nil,
    Group_Curtain = {
        self = nil,
        Img_Left = nil,
        Img_Right = nil,
    },
    Img_Veil = nil,
    Group_Thing = {
        self = nil,
        Img_Thing = nil,
        Btn_Clue_001 = {
            self = nil,
            Txt_Number = nil,
        },
        Btn_Clue_002 = {
            self = nil,
            Txt_Number = nil,
        },
        Btn_Clue_003 = {
            self = nil,
            Txt_Number = nil,
        },
        Btn_Clue_004 = {
            self = nil,
            Txt_Number = nil,
        },
        Group_Found = {
            self = nil,
            Txt_Words = nil,
        },
    },
    Txt_Caption = nil,
    Img_GoOn = nil,
    Group_Speech = {
        self = nil,
        Group_Name = {
            self = nil,
            Txt_Name = nil,
        },
        Txt_Words = nil,
        Img_Next = nil,
    },
    Group_Answers = {
        self = nil,
        Btn_1 = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
        },
        Btn_2 = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
        },
        Btn_3 = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
        },
    },
    Group_Gender = {
        self = nil,
        Btn_Boy = {
            self = nil,
            Img_Picture = nil,
            Img_Plate = nil,
            Txt_Label = nil,
        },
        Btn_Girl = {
            self = nil,
            Img_Picture = nil,
            Img_Plate = nil,
            Txt_Label = nil,
        },
    },
    Group_Terms = {
        self = nil,
        Group_Term1 = {
            self = nil,
            Txt_Name = nil,
            Txt_Words = nil,
        },
        Group_Term2 = {
            self = nil,
            Txt_Name = nil,
            Txt_Words = nil,
        },
    },
    Btn_Skip = {
        self = nil,
        Hover = nil,
        Txt_Label = nil,
    },
}
return Dialog
